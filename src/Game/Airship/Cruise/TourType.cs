namespace Trovano;

/// <summary>A normal cruise, or a bought tour of one of three sizes.</summary>
public enum TourType { OpenBusiness, IAPSmall, IAPMedium, IAPLarge }
