namespace Lantern;

/// <summary>Where one console will begin to keep its records.</summary>
public sealed class MicrosoftManagerInitializer : Behaviour
{
    public SceneObject? MicrosoftSavegameManagerPrefab { get; set; }
}
