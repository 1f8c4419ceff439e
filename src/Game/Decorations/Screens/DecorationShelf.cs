using static Engine.Anchor;

namespace Trovano;

/// <summary>A row of decorations that can be scrolled.</summary>
static class DecorationShelf
{
    const float Gap = 12;

    public static GameObject Build(out GameObject content)
    {
        var shelf = Kit.Shelf("Shelf", Gap);
        content = shelf.Rows.Tall(Left, 0, 0, 4, 4);
        return shelf;
    }

    /// <summary>Scrolls a decoration to the middle, as far as possible.</summary>
    public static void Reveal(GameObject content, DecorationItemBaseUI item)
    {
        const float step = DecorationItemBaseUI.Width + Gap;
        float room = content.Parent!.Rect.Width, all = content.ChildCount * step - Gap;
        float from = Math.Clamp(item.Object.SiblingIndex * step + DecorationItemBaseUI.Width / 2 - room / 2, 0, MathF.Max(0, all - room));
        content.Rect.AnchoredPosition = content.Rect.AnchoredPosition with { X = -from };
    }

    /// <summary>Fills the row with the decorations that the player has and those that a festival offers.</summary>
    public static List<T> Fill<T>(GameObject content, DecorationWholeData set, GameObject? template, Action<T, DecorationData> refresh)
        where T : DecorationItemBaseUI
    {
        content.Refill([]);
        var items = new List<T>();
        foreach (var decoration in set.GetDecorationDatas())
        {
            if (!DecorationManager.Instance.IsShowDecotationItems(decoration) || template?.Copy(parent: content).Get<T>() is not { } item) continue;
            refresh(item, decoration);
            items.Add(item);
        }
        const int alone = 1;
        if (items.Count <= alone)
            content.Add(Kit.Text("Where", "", Theme.Small, Left, wraps: true).Term("decorationsComing")
                .Sized(2.4f * DecorationItemBaseUI.Width, DecorationItemBaseUI.Height));
        return items;
    }
}
