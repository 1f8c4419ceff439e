/*
 * Builds a reusable row for the chain's list and refills it for whichever node scrolls into it.
 * Build creates the fixed parts and hands them to the component; OnPageLoaded then sets colour,
 * faces, title and mark from the node's index and the manager's UnlockLevel. A row still carries
 * the look of its previous node, so a new property has to be set for open, next and locked nodes
 * alike.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A node in the list of the progression chain: the animals that it brings, and whether the player has reached it.</summary>
sealed class ChainRow : DynamicRecyclingListViewItem
{
    public const float Height = 128;
    const int MostFaces = 3;
    const float Face = 84, Gap = 6;

    GameObject title = null!, tick = null!, state = null!;
    GameObject[] faces = [];

    static npsManager Chain => npsManager.Instance;

    public static GameObject Build()
    {
        GameObject[] faces = [.. Enumerable.Range(0, MostFaces).Select(static i => Kit.Icon("Face" + i, "paw", Face).And<AnimalStickerMovement>())];
        // In places of their own they wobble about their middles, and stay on the card.
        var places = faces.Select(static (face, i) => Kit.Box("Place" + i).At(Left, 16 + i * (Face + Gap), 0, Face, Face).With(face.At(Centre)));
        var title = Kit.Text("Title", "", Theme.Head.At(26), Left, wraps: true);
        GameObject tick = Kit.Tick("Open", 50).At(Right, -16), state = Kit.Icon("State", "lock", 46).At(Right, -18);
        return Kit.Box("ChainRow").With(Kit.Panel("Card", Look.Card, radius: 24).Fill(0, 5, 0, 5).With([.. places]).With(title, tick, state))
            .And<ChainRow>(r => (r.faces, r.title, r.tick, r.state) = (faces, title, tick, state));
    }

    public override void OnPageLoaded(DynamicRecyclingListView.VirtualPage virtualPage, int pageIndex)
    {
        int index = virtualPage.GetData<int>();
        var node = Chain.nodes[index];
        // UnlockLevel counts the opened nodes: at level 5, nodes 0 to 4 are open, node 5 is next,
        // and the rest are locked.
        bool open = index < Chain.UnlockLevel, next = index == Chain.UnlockLevel;
        Object.Find("Card")!.Get<Panel>()!.Hue = next ? Hue.Gold : open ? Hue.Green : null;
        for (int i = 0; i < faces.Length; i++)
        {
            // Spare faces are switched off, and a node with more than three species shows only its
            // first three.
            faces[i].On = i < node.genusNames.Length;
            if (faces[i].On) Show(faces[i], node, node.genusNames[i], open, next);
        }
        // Leaves room for at least two faces, so titles line up at 2 * 90 + 26 = 206 for one or
        // two species; three push it to 296.
        title.Fill(Math.Max(2, node.genusNames.Length) * (Face + Gap) + 26, 10, 76, 10).Get<Text>()!.Value = Title(node);
        (tick.On, state.On) = (open, !open);
        state.Get<Image>()!.Sprite = next ? "hammer" : "lock";
    }

    static void Show(GameObject face, ProgressionNode node, GenusName genus, bool open, bool next)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genus)?.animalVariantsMeta is not { } skins) return;
        // A skins node shows the second variant, or the first if the species has only one.
        AnimalFace.Show(face.Get<Image>()!, skins[node.nodeType == ProgressionNode.Skins ? Math.Min(1, skins.Count - 1) : 0], known: open || next);
        face.Get<AnimalStickerMovement>()!.Enabled = open;
        // A reused face may have been stopped in mid-wobble, so it is set upright again.
        if (!open) face.LocalEuler = default;
    }

    static string Title(ProgressionNode node) => node.nodeType switch
    {
        ProgressionNode.World => ZooAirshipUpgradeManager.Instance.GetAreaDesc(node.area),
        ProgressionNode.Species => Texts.Get($"Animal/{node.genusNames[0]}Name"),
        _ => Texts.Get("chainSkins"),
    };
}
