/*
 * Builds the card that both lists of decorations share, and keeps the decoration it stands for.
 * Card adds the component before the children, so that each child can be stored in its field as it
 * is made, and sends clicks to the subclass's OnSelectClick. ShowPrice depends on decorationData,
 * which Show sets, and on costNum, which the subclass sets, so both must be in place before it
 * runs.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A card in a list of decorations: its picture, and its price if the player does not have it.</summary>
public abstract class DecorationItemBaseUI : Component
{
    public const float Width = 138, Height = 164;

    public Image decorationIcon = null!, tokenIcon = null!;
    public GameObject selected = null!, normal = null!, costPanel = null!;
    public Text stateDec = null!, cost = null!;

    /// <summary>The price in tokens of the festival that offers it.</summary>
    public int costNum;

    public DecorationData decorationData = null!;
    public DecorationWholeData decorationWholeData = null!;

    protected static GameObject Card<T>() where T : DecorationItemBaseUI, new()
    {
        var card = Kit.Box(typeof(T).Name).Sized(Width, Height);
        var item = card.Add<T>();
        return card.OnClick(item, static i => i.OnSelectClick()).With(
            Kit.Panel("Normal", Look.Card, radius: 22).Fill().Is(out item.normal),
            Kit.Panel("Selected", Look.Card, Hue.Gold, 22).Fill(-3, -3, -3, -3).Hidden().Is(out item.selected),
            Kit.Icon("Icon", "gift", 112).At(Top, 0, -8).Is(out item.decorationIcon),
            Kit.Text("State", "", Theme.Head.At(20) with { Leading = 1 }, wraps: true).Wide(Bottom, 6, 40, 8, 8).Is(out item.stateDec),
            Kit.Row("Cost", 4, Centre).Wide(Bottom, 8, 34, 6, 6).Is(out item.costPanel).With(
                Kit.Icon("Token", "star", 34).Is(out item.tokenIcon), Kit.Text("Number", "", Theme.Number.At(24)).Sized(64, 34).Is(out item.cost)));
    }

    protected void Show(DecorationWholeData set, DecorationData decoration, string picture)
    {
        (decorationWholeData, decorationData, Object.Name) = (set, decoration, decoration.DecorationDataId);
        // If no sprite is found, the card keeps its present picture, which is the gift icon on a
        // new card.
        if (Resources.Load<Sprite>(DecorationConstants.Icons + picture) is { } icon) decorationIcon.Sprite = icon;
        stateDec.Value = decoration.Name;
    }

    protected void ShowPrice()
    {
        // A missing decoration that costs 30 shows the price without its name, one that costs 0
        // shows neither, and an owned one shows only its name.
        bool isMissing = !decorationData.IsUnlock();
        (costPanel.On, stateDec.Object.On) = (isMissing && costNum > 0, !isMissing);
        cost.Write($"{costNum}");
    }

    public abstract void OnSelectClick();

    public virtual void SetSelectState(bool on) => (normal.On, selected.On) = (!on, on);

    public string GetDecorationConfigId() => decorationData.config.decorationConfigId;
    /// <summary>
    /// The card itself does not change here; the price disappears when ShowPrice next runs.
    /// </summary>
    public void SetIsUnlock() => DecorationManager.Instance.UnlockDecoration(decorationData);
}
