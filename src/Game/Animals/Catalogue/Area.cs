namespace Trovano;

/// <summary>The worlds, in the order in which they open. The names stand in saved keys, texts and paths.</summary>
public enum Area { None = -1, Tutorial, Savannah, jungle, alpine, outback, arctic, jurassic, olympus, insect, greatwall, ocean }
