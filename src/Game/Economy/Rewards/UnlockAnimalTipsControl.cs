using static Engine.Anchor;

namespace Trovano;

/// <summary>The list of animals that the player owns and that have no place yet, with what each of them waits for.</summary>
public sealed class UnlockAnimalTipsControl : WindowScreen
{
    const float Width = 656, RowHeight = 150, WordsWidth = 350;

    GameObject rows = null!, nobody = null!, where = null!;

    [Template("Ostrix/Prefabs/UI/UnlockAnimalTips/UnlockAnimalTips")]
    static GameObject Build() => Panel<UnlockAnimalTipsControl>("waitingAnimals", Hue.Teal, Width, 900, static screen =>
    [
        Kit.List("Animals").Fill(26, 76, 26, 84).And<FitsPanelToRows>().Is(out screen.rows),
        Kit.Text("Nobody", "", Theme.Head.At(30), wraps: true).Term("waitingNobody").At(Centre, 0, 0, 460, 160).Is(out screen.nobody),
        Kit.Text("Where", "", Theme.Small.At(25)).BestFit().Wide(Bottom, 32, 40, 40, 40).Is(out screen.where),
    ]);

    /// <summary>Skins that the player owns, of species whose world, pen or first skin he lacks.</summary>
    public static IEnumerable<AnimalVariantMeta> Waiting() =>
        from species in AnimalManager.Instance.GetAnimalsMeta()
        where !species.genusName.IsGroup
        from skin in species.animalVariantsMeta
        where ZooManager.Instance.HasAnimalById(skin.id) && AnimalManager.Instance.IsAnimalLocked(skin.id, true)
        select skin;

    public void RefreshView()
    {
        AnimalVariantMeta[] waiting = [.. Waiting()];
        rows.Rows.Refill(waiting.Select(Row));
        (nobody.On, where.On) = (waiting.Length == 0, waiting.Length > 0);
        where.Get<Text>()!.Value = Texts.Format("waitingWhere", Texts.Get("homeMore"));
    }

    GameObject Row(AnimalVariantMeta skin)
    {
        var row = Kit.ListRow(skin.id, "paw", skin.Name, height: RowHeight);
        row.Find("Picture/Icon")!.Get<Image>()!.Sprite = AnimalFace.Of(skin);
        row.Find("Title")!.At(Left, RowHeight - 6, 32, WordsWidth, 44);
        return row.With(
            Kit.Text("Steps", string.Join('\n', AnimalManager.Instance.GetAnimalUnlockedDescs(skin.id, true)), Theme.Small, Left, wraps: true)
                .At(Left, RowHeight - 6, -22, WordsWidth, 70),
            Kit.RoundButton("Go", Hue.Green, "play", 84).At(Right, -14).OnClick(this, s => s.Go(skin)));
    }

    void Go(AnimalVariantMeta skin)
    {
        RewardManager.Instance.HideUnlockAnimalTips();
        bool missesOnlyItsFirstSkin = !AnimalManager.Instance.IsAnimalLocked(skin.baseAnimalMeta!.animalVariantsMeta[0].id, true);
        // Worlds of the other ships grow by riding there. If the world is closed, the player is shown how to open it.
        if (missesOnlyItsFirstSkin || skin.area >= Area.jurassic) GM.Instance.RideIn(skin.area);
        else UnlockAreaManager.Instance.OpenMapUI();
    }
}
