namespace Trovano;

/// <summary>Who hands out what was bought. "Global" or "China" in its name tells in which edition.</summary>
sealed record PaymentBase(string Name, PurchaseRoutes.Route[] Routes) : IShared;
