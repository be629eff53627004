namespace Lantern.Graphs;

/// <summary>Rizadavu knocks, nobody comes, and they go round the house.</summary>
public sealed class ep6_frontyard_cts_arrival : Graph
{
    public async Chain In(SceneObject rizadavu_frontyard_halldoor, SceneObject backyard_SP)
    {
        CutsceneStart();
        ShowInventory(false);
        await Delay(3);
        await MoveCharacter("Rizadavu", rizadavu_frontyard_halldoor);
        await Knock();
        await PlayDialog("ep6_frontyard_cts");
        CutsceneStart();
        ShowInventory(false);
        _ = MoveCharacter("Zizuvuraz", backyard_SP);
        await Delay(1.5f);
        await MoveCharacter("Rizadavu", backyard_SP);
        await PlayCharacterAnimation("Zizuvuraz", Idle, Orientation.NormalRight, backToIdle: true);
        CutsceneEnd();
        LoadRoom("ep6_backyard", true);
    }

    async Chain Knock()
    {
        await Delay(.5f);
        await PlayCharacterCustomAnimation("Rizadavu", "knock");
        await PlaySoundToEnd("SFX_KNOCK_DOOR");
        await PlayCharacterCustomAnimation("Rizadavu", "knock-stop");
        await Delay(1.5f);
        _ = PlayCharacterAnimation("Rizadavu", Idle, Orientation.NormalLeft);
        await Delay(.7f);
    }
}
