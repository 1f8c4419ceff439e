namespace Trovano;

/// <summary>A proposal among the mission bars after a run.</summary>
public sealed class UIMissionViewOfferPage : Component
{
    public Text? normalText;
    public Button? actionButton;
}
