namespace Trovano;

/// <summary>The dangers of all worlds, put in the way of a rider in the savannah.</summary>
sealed class HazardScenes : RideScenes
{
    [Scene] void Fire() => Meet("fire", 2.62f, ahead: 22);
    [Scene] void Water() => Meet("waterPool", 2.75f, ahead: 22);
    [Scene] void Ice() => Meet("ice", 2.7f, ahead: 22);
    [Scene] void Web() => Meet("web", 2.75f, ahead: 22);
    [Scene] void MeteorFalls() => Meet("meteor", 4.1f, ahead: 70);
    [Scene] void MeteorHasStruck() => Meet("meteor", 4.6f, ahead: 70);
    [Scene] void Storm() => Meet("lightning", 3.1f, ahead: 60);
    [Scene] void LightningStrikes() => Meet("lightning", 3.5f, ahead: 60);
    [Scene] void ArrowVolley() => Meet("arrows", 4.6f, ahead: 70);

    void Meet(string hazard, float seconds, float ahead) => Ride(seconds, () =>
    {
        Resources.Template($"Worlds/Savannah/Hazards/{hazard}")!.Copy(Player.Instance.steed!.Position + new Vector3(0, 0, ahead));
        Step("again", () => Resources.Template($"Worlds/Savannah/Hazards/{hazard}")!.Copy(Player.Instance.steed!.Position + new Vector3(0, 0, ahead)));
    });
}
