namespace Trovano;

/// <summary>The rules by which the goods of a purchase are handed out in one edition: "Global" or "China" in the name says which.</summary>
sealed record PaymentBase(string Name, PurchaseRoutes.Route[] Routes) : IShared;
