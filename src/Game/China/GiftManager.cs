/*
 * Declares GiftManager as a sealed singleton and adds no members here.
 */
namespace Trovano;

public sealed class GiftManager : Singleton<GiftManager>;
