namespace Lantern.Graphs;

/// <summary>The examination of the dead man, as the talk calls for it.</summary>
public sealed class ep5_opiumDen_opiumwife_events : Graph
{
    public required SceneObject rp_deadman;
    public required SceneObject rp_woman_2;

    public ep5_opiumDen_opiumwife_events()
    {
        OnCustomEvent("opiumwife_zizuvuraz_letmesee", Examine);
        OnCustomEvent("opiumwife_shock", Shock);
        OnCustomEvent("opiumwife_zizuvuraz_allisover", Comfort);
        OnCustomEvent("opiumwife_calmed", Calm);
        OnCustomEvent("opiumwife_end", Finish);
    }

    async Chain Examine()
    {
        await MoveCharacter("", rp_deadman);
        await PlayCharacterAnimation("", Crouch, Orientation.UpLeft);
        await Delay(2);
        DialogResume();
    }

    async Chain Shock()
    {
        _ = SetState("DLG_WOMAN", "shocked");
        DialogResume();
    }

    async Chain Comfort()
    {
        await PlayCharacterAnimation("", RiseUp, Orientation.UpLeft);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft, backToIdle: true);
        await MoveCharacter("", rp_woman_2);
        await PlayCharacterAnimation("", PickPing, Orientation.UpRight);
        DialogResume();
    }

    async Chain Calm()
    {
        await SetState("DLG_WOMAN", "calmed");
        DialogResume();
    }

    async Chain Finish()
    {
        _ = SetAnimatorState("DLG_WOMAN", "gives");
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalRight, backToIdle: true);
        DialogResume();
    }
}
