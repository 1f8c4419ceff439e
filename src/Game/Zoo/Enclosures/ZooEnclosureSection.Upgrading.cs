/*
 * Shows a level that the pen has already gained. UpgradeScenery reads Level from the zoo and does
 * not raise it, so UpgradeCheck or another change of level has to come first. It then brings out
 * the scenery, shelter and fences of that level, while Flash lights up their meshes and Pop plays
 * their animators.
 */
namespace Trovano;

// What a new level shows: one more thing stands in the pen, the home grows, and the fence is a better one.
public partial class ZooEnclosureSection
{
    const float PopSeconds = 1.5f;

    public virtual bool UpgradeCheck(bool prepaidUpgrade) => ZooManager.Instance.UpgradeGenus(genus, prepaidUpgrade);

    public virtual void UpgradeScenery()
    {
        if (animalMeta is null) return;
        if (IsBuilt)
        {
            builtStuff?.On = true;
            unbuiltStuff?.On = false;
            int level = Level;
            // Level 0 adds neither scenery nor a new shelter, so only the ground flashes.
            if (level == 0) Flash(builtStuff?.Find("ground"));
            else
            {
                ShowNewScenery(level);
                ShowNewShelter();
            }
        }
        ShowNewFences();
    }

    protected void ShowNewFences()
    {
        DestroyFences();
        SpawnFences(FenceLevel);
        // A slot may be empty, for instance where the neighbour's fence stands on the shared line.
        foreach (var fence in fences) Flash(fence?.GetInChildren<MeshRenderer>()?.Object);
    }

    void ShowNewScenery(int level)
    {
        // Level 1 shows piece 0; with 3 pieces, level 4 adds nothing.
        if (level > sceneryUpgrades.Length) return;
        var piece = sceneryUpgrades[level - 1];
        foreach (var part in piece.All<MeshRenderer>(hidden: true))
        {
            part.Visible = true;
            Flash(part.Object);
        }
        foreach (var moves in piece.All<Animator>(hidden: true)) Pop(moves);
    }

    void ShowNewShelter()
    {
        if (shelterUpgrades is null)
        {
            Log.Error("No Shelter Upgrades");
            return;
        }
        if (ShowShelter() is not { } shelter) return;
        Flash(shelter);
        if (shelter.Get<Animator>() is { } moves) Pop(moves);
    }

    /// <summary>Does nothing for a pen that is switched off because the camera is far away.</summary>
    void Flash(GameObject? part)
    {
        if (Object.Shown && part?.Get<MeshRenderer>() is { } mesh) Run(Helper2D.UpgradeFlash(mesh));
    }

    void Pop(Animator moves)
    {
        moves.Enabled = true;
        moves.SetTrigger("upgrade");
        // The animator may be destroyed within these 1.5 seconds, hence Live.
        Later(PopSeconds, () => moves.Live?.Enabled = false);
    }
}
