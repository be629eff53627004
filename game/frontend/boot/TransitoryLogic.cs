namespace Lantern;

/// <summary>Leads on from the first scenes to whichever menu the build has.</summary>
public sealed class TransitoryLogic : Behaviour
{
    protected override void Start() => StartRoutine(LeadOn());

    static IEnumerator<Wait?> LeadOn()
    {
        yield return Wait.FrameEnd;
        string[] menus = [Season.Selector, Season.Two.Menu, Season.One.Menu];
        World.Current.LoadScene(Array.Find(menus, World.Current.Scenes.Has) ?? "");
    }
}
