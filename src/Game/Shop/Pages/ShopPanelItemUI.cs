namespace Trovano;

/// <summary>A card of the shop: what is sold, what it brings, and the button that buys it.</summary>
public class ShopPanelItemUI : Component
{
    public Text? titleText, descText, labelText;
    public Image? mainImage;
    public GameObject? label;
    public Button? buyButton;
    public ShopRefresh? shopRefresh;

    public virtual void Initialise(string purchaseId, Sprite icon)
    {
        if (purchaseId != "") Object.Name = purchaseId;
        mainImage.Live?.Sprite = icon;
        buyButton.Live?.Interactable = true;
        shopRefresh.Live?.Sell(purchaseId);
    }

    public virtual void SetTitle(string titleStr) => Write(titleText, titleStr);
    public virtual void SetDesc(string descStr) => Write(descText, descStr);

    public virtual void SetLabel(string labelStr)
    {
        label.Live?.On = labelStr != "";
        Write(labelText, labelStr);
    }

    /// <summary>Shows what the player has to do first in place of the price.</summary>
    public void SetLocked(string why)
    {
        if (!shopRefresh.Alive) return;
        shopRefresh.Object.On = why == "";
        if (Object.Find("Locked") is { } known) known.Destroy();
        if (why != "")
            Object.Add(Kit.Box("Locked").Fill().And<ReadsInOrder>().With(
                Kit.Text("Why", why, Theme.Head.At(23).In(Theme.QuietInk), Anchor.Right, wraps: true).At(Anchor.BottomRight, -24, 18, 300, 80)));
    }

    /// <summary>Writes the text with this id, or the id itself if there is no such text.</summary>
    static void Write(Text? label, string term)
    {
        if (label.Alive && term != "") label.Value = Texts.Find(term) ?? term;
    }
}
