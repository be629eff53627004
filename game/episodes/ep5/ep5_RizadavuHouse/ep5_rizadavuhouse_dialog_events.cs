namespace Lantern.Graphs;

/// <summary>Where the two go while they talk.</summary>
public sealed class ep5_rizadavuhouse_dialog_events : Graph
{
    public required SceneObject RizadavuWindowWP;
    public required SceneObject RizadavuSofaWP;
    public required SceneObject RizadavuLeft;
    public required SceneObject SofaLookAt;
    public required SceneObject ZizuvurazAwayWP;
    public required SceneObject WindowLookAt;

    public ep5_rizadavuhouse_dialog_events()
    {
        OnCustomEvent("RIZADAVU_TO_WINDOW", () => Walk("Rizadavu", RizadavuWindowWP));
        OnCustomEvent("RIZADAVU_LOOK_ZIZUVURAZ", () => Turn("Rizadavu", SofaLookAt));
        OnCustomEvent("RIZADAVU_TO_SOFA", () => Walk("Rizadavu", RizadavuSofaWP));
        OnCustomEvent("RIZADAVU_LEFT", () => Walk("Rizadavu", RizadavuLeft));
        OnCustomEvent("ZIZUVURAZ_AWAY", () => Walk("Zizuvuraz", ZizuvurazAwayWP));
        OnCustomEvent("ZIZUVURAZ_LOOK_WINDOW", () => Turn("Zizuvuraz", WindowLookAt));
        OnCustomEvent("RIZADAVU_WAITS", Wait);
    }

    async Chain Walk([Names(Named.Character)] string who, SceneObject? to)
    {
        await MoveCharacter(who, to);
        DialogResume();
    }

    static async Chain Turn([Names(Named.Player)] string who, SceneObject? to)
    {
        CharacterLookAt(who, to);
        DialogResume();
    }

    async Chain Wait()
    {
        await Delay(2);
        DialogResume();
    }
}
