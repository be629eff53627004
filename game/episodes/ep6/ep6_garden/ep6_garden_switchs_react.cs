namespace Lantern.Graphs;

/// <summary>A button that stays in until it is pushed again.</summary>
public sealed class ep6_garden_switchs_react : Graph
{
    public SceneObject? Graphic_Scene_Object;

    public ep6_garden_switchs_react() => OnReact(Push);

    async Chain Push()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", PickPing);
        await Delay(.25f);
        var pushed = !FlagBoolCheck(Self.Name + "_PUSHED");
        FlagBoolSet(Self.Name + "_PUSHED", pushed);
        _ = SetState(Graphic_Scene_Object, pushed ? "Pushed" : "NotPushed");
        _ = PlayCharacterAnimation("", PickPong, backToIdle: true);
        await Delay(.25f);
        CutsceneEnd();
        ReactDone();
    }
}
