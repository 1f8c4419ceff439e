namespace Trovano;

/// <summary>Several things for one price, as <see cref="PackWindow"/> shows them. What it costs at other times stands in the table "Discount".</summary>
public sealed record PackForSale(string ProductId, string TitleKey, IReadOnlyList<RewardInfo> Goods, Func<int> SecondsLeft);
