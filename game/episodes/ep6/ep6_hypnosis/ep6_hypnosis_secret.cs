/*
 * Hides one dialogue option on SECRET_ACTIVATION and brings it back after the delay, or at once on
 * SECRET_DEACTIVATION. Both handlers go through Offer and resume the dialogue.
 */
namespace Lantern.Graphs;

/// <summary>Keeps back the third answer of the next choice, for whoever can wait.</summary>
public sealed class ep6_hypnosis_secret : Graph
{
    public string OptionUIObjectName = "option 3";
    /// <summary>
    /// This hides the inherited Delay method, so the wait has to be called through base.
    /// </summary>
    public new float Delay = 10;
    readonly StdDelay timer = new();
    SceneObject? UIObject;

    public ep6_hypnosis_secret()
    {
        OnCustomEvent("SECRET_ACTIVATION", Withhold);
        OnCustomEvent("SECRET_DEACTIVATION", GiveUp);
    }

    async Chain Withhold()
    {
        UIObject ??= World.Current.Find(OptionUIObjectName);
        Self.GetOrAdd<ReactivatesOnDestroy>().Target = UIObject;
        // Resumed before the wait, or the talk would stand still for ten seconds.
        DialogResume();
        SetActive(UIObject, false);
        await base.Delay(timer, Delay);
        Offer();
    }

    async Chain GiveUp()
    {
        StopDelay(timer);
        Offer();
        DialogResume();
    }

    void Offer()
    {
        SetActive(UIObject, true);
        StatBoolSet("SECRET_05", true);
    }
}
