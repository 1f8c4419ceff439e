namespace Trovano;

/// <summary>
/// The zoo opens with an airship full of animals. The save says which animals live there, so their templates are made during the splash
/// screen, one a frame. The loading bar then needn't wait for them.
/// </summary>
public sealed class ZooAhead : Component
{
    /// <summary>Must be called after the save is read.</summary>
    public static void Build()
    {
        if (Screen.IsSeen && !Splash.IsFirstInstall) Scene.Add(new GameObject("ZooAhead") { SurvivesLoads = true }.And<ZooAhead>());
    }

    public override void OnStart() => Run(Make());

    Steps Make()
    {
        yield return NextFrame;
        foreach (var world in SpeciesBook.WorldsOf(ZooAirshipType.REGULAR))
            foreach (var (species, _) in SpeciesFiles.In(world))
            {
                string natural = AnimalLook.Skins(species.Name)[0];
                if (!ZooManager.IsSaved(natural)) continue;
                var models = AnimalLook.Prepare(species.Name);
                while (!models.IsCompleted) yield return NextFrame;
                Resources.Template($"Worlds/{world}/Animals/{natural}");
                yield return NextFrame;
                Resources.Template($"ZooAirship/Enclosures/{species}");
                yield return NextFrame;
            }
        Resources.Template("ZooAirship/ZooAirshipRegular");
        Object.Destroy();
    }
}
