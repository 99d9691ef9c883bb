/*
 * Draws the card at the top of an app's page: cover with corner labels, name, author, stars and
 * sales. Sales is exported for use on its own and needs just the labels and the number sold, which
 * counts as 0 if missing.
 */
import { config, type DataApp, type Label, UIStrings, useLanguage } from '@/core';
import { helper } from '@/services';
import { CornerLabels, FastImageComponent, PriceTag, RenderWave, Star } from '@/widgets';
import styles from './Introduction.module.css';

/**
 * A third of the screen's width, at most 210: 400 gives 132, and from about 637 the limit holds.
 * Worked out once on loading, so it does not follow later changes of size.
 */
const cover = Math.min(0.33 * helper.getDimensionScreen().width, 210);

/** What the app is, at a glance. */
export function Introduction({ app }: { app: DataApp }) {
  // An empty author gives way to the publisher from the config.
  return (
    <div className={styles.ground}>
      <div className={styles.card}>
        <span className={styles.cover} style={{ width: cover, height: cover }}>
          <FastImageComponent NoReSize source={app.ImageURL ? { uri: app.ImageURL } : null} width={cover} height={cover} />
          <CornerLabels labels={app.Labels} width={cover} />
        </span>
        <div className={styles.words}>
          <h2>{app.Name}</h2>
          <p>{app.Author || config.publisher}</p>
          <Star data={app.AverageEvaluation ?? 0} width="9em" />
          <Sales {...app} />
        </div>
      </div>
      <RenderWave className={styles.wave} />
    </div>
  );
}

/** What the app costs, if that needs saying, and how many have it. */
export function Sales({ Labels, SoldQuantity }: { Labels?: readonly Label[]; SoldQuantity?: number }) {
  const language = useLanguage();
  return (
    <span className={styles.sales}>
      <PriceTag labels={Labels} />
      <span>
        {SoldQuantity ?? 0} {UIStrings.UnitsSold[language]}
      </span>
    </span>
  );
}
