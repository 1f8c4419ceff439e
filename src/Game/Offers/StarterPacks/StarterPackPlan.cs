namespace Trovano;

/// <summary>What makes one of these packs.</summary>
/// <param name="Record">The publisher's parameter that opens it.</param>
/// <param name="Keys">What its saved values begin with, and what those of its time end in.</param>
public sealed record StarterPackPlan(string Name, string Product, string Record, (string Pack, string Time) Keys, string Icon, string[] Goods, int Boosts = 0) : IShared;
