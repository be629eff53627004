namespace Lantern;

/// <summary>Lets the picture follow the last scene: the eye turns when he looks up, and the oil catches when the lantern falls.</summary>
public sealed class FireAndEye : Graph
{
    public FireAndEye()
    {
        OnCustomEvent("VARAZA_LOOKS_AT_EYE", () => SetAnimatorState("fire_and_eye", "EyeTurns"));
        OnCustomEvent("LANTERN_FALLS", () => SetAnimatorState("fire_and_eye", "Burns"));
    }
}
