namespace Trovano;

/// <summary>Where a link from outside leads.</summary>
public enum Deeplink { None, Run, SelectMap, SpecialEvent, RedeemCode, ShopSale, VIP, PVP, Evolution }
