/*
 * Tells the handing out which kind of offer a purchase came from; late deliveries carry None.
 */
namespace Trovano;

public enum OfferPackType { None, Sale, SpecialSale }
