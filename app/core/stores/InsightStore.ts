import { action, computed, makeObservable, observableRef } from 'mobx';
import { assertList } from './BaseStore';
import { PersonStore } from './PersonStore';
import { addStore } from './storeMap';

export interface Insight {
  id: string;
  status?: string;
  [field: string]: any;
}

export class InsightStore extends PersonStore {
  declare observerInsightList: Insight[];
  declare observerRandomInsightList: Insight[];

  constructor() {
    super();
    makeObservable(this, {
      observerInsightList: observableRef,
      observerRandomInsightList: observableRef,
      insightList: computed,
      randomInsightList: computed,
      reset: action,
      initInsightList: action,
      initRandomInsightList: action,
      changeInsightRead: action,
      clearInsightList: action,
      clearRandomInsightList: action,
    });
  }

  reset() {
    this.clearInsightList();
    this.clearRandomInsightList();
  }

  get insightList() {
    return [...this.observerInsightList];
  }

  get randomInsightList() {
    return [...this.observerRandomInsightList];
  }

  /** An empty list leaves the insights as they are. */
  initInsightList(insights: Insight[]) {
    assertList(insights, 'AllInsightList');
    if (insights.length > 0) this.observerInsightList = insights;
  }

  initRandomInsightList(insights: Insight[]) {
    assertList(insights, 'RandomInsightList');
    if (insights.length > 0) this.observerRandomInsightList = insights;
  }

  changeInsightRead(id: string) {
    this.observerInsightList = this.observerInsightList.map((insight) =>
      insight.id === id ? { ...insight, status: 'read' } : insight,
    );
  }

  clearInsightList() {
    this.observerInsightList = [];
  }

  clearRandomInsightList() {
    this.observerRandomInsightList = [];
  }
}

export const insightStore = addStore('insightStore', new InsightStore());
