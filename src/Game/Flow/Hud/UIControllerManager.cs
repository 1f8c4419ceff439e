/*
 * Answers requests for the end-of-run offer bar with null, so callers must check.
 */
namespace Trovano;

public sealed class UIControllerManager : Singleton<UIControllerManager>
{
    public void UpdateCurrentGetCoinText() { }
    public OfferBarProposal? endRunDoubleCoinsAdBar() => null;
}
