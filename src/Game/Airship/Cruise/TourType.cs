namespace Trovano;

/// <summary>A plain cruise, or a bought tour of one of three sizes.</summary>
public enum TourType { OpenBusiness, IAPSmall, IAPMedium, IAPLarge }
