namespace Trovano;

/// <summary>Upgrade values that the VIP level replaces; each is handed through unchanged.</summary>
public sealed class AnimalPropertyController
{
    public void SetPropertyValue(string animalName, UpgradeKeys upgradeKey, UpgradeValue? upgradeValue) { }
    public bool GetCoinsFromGoingMaxSpeed(string animalName, UpgradeKeys upgradeKey, bool initBool) => initBool;
    public void SetExpendEnergy(AnimalMeta species, UpgradeKeys upgradeKey, UpgradeValue? upgradeValue) { }
    public void UpdatePropertyDescribeButton(Animal animal) { }
}
