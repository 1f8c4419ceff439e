namespace Trovano;

/// <summary>The coins of a run, and the offer to double them at its end.</summary>
public sealed partial class UIControllerManager
{
    public void UpdateCurrentGetCoinText() { }
    public OfferBarProposal? endRunDoubleCoinsAdBar() => null;
}
