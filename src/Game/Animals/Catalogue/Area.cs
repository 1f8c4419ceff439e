namespace Trovano;

/// <summary>The worlds in the order in which they open. Saved values, texts and paths contain these names, so they must not change.</summary>
public enum Area { None = -1, Tutorial, Savannah, jungle, alpine, outback, arctic, jurassic, olympus, insect, greatwall, ocean }
