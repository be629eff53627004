namespace Lantern.Graphs;

/// <summary>A drawing-room comedy about the doctor, played by three beasts. The cutscene goes on into the black.</summary>
public sealed class ep5_opiumDenNightmare_CTS_to_theater : Graph
{
    const string Vulture = "Floating_text_vulture";
    const string Snake = "Floating_text_snake";
    const string Wolf = "Floating_text_wolf";

    public event GraphEventHandler? Out;

    public async Chain In(
        SceneObject Way_Point_Vulture_2,
        SceneObject WayPoint_1,
        SceneObject WayPoint_2,
        SceneObject background_theater,
        SceneObject Way_Point_Vulture_1,
        SceneObject Way_Point_Snake_1,
        SceneObject Spawn_Point_Wolf,
        SceneObject Way_Point_Wolf_1,
        SceneObject Way_Point_Wolf_2,
        SceneObject Way_Point_Snake_2,
        SceneObject Way_Point_Wolf_3
    )
    {
        await WalkIn(WayPoint_1, WayPoint_2, background_theater);
        await FirstScene(Way_Point_Vulture_1, Way_Point_Snake_1);
        await EnterWolf(Spawn_Point_Wolf, Way_Point_Wolf_1);
        await SecondScene(Way_Point_Wolf_2, Way_Point_Snake_2, Way_Point_Wolf_3);
        await LastScene(Way_Point_Vulture_2);
        await CurtainCall();
        Raise(Out);
    }

    async Chain WalkIn(SceneObject first, SceneObject second, SceneObject stage)
    {
        ShowInventory(false);
        CutsceneStart();
        AbortMovement();
        await Delay(1);
        await MoveCharacter("", first);
        PlaySong("OPIUM_NIGHTMARE", false);
        await MoveCharacter("", second);
        await Delay(3);
        ChangeCameraBounds(stage);
        CameraFollowObject(FindObject("CAMERA_CENTER"), true);
        _ = SetAnimatorState("GFX_EYES", "Open");
        await Delay(6);
        MakeInvisible("lightsOff");
        PlaySound("THEATRE_LIGHTS_ON");
        await Delay(2);
    }

    async Chain FirstScene(SceneObject vultureMark, SceneObject snakeMark)
    {
        _ = PlayCharacterCustomAnimation("Vulture", "SpeaksSeated");
        await ShowFloatingText(GetObjectByName(Vulture), "DLG_ANIMALHEAD_00", 2);
        await Delay(.5f);
        PlaySound("THEATRE_LAUGHTER");
        _ = PlayCharacterCustomAnimation("Snake", "SpeaksSeated");
        await ShowFloatingText(GetObjectByName(Snake), "DLG_ANIMALHEAD_01", 2);
        await Delay(.5f);
        await PlayCharacterAnimation("Vulture", Idle, Orientation.NormalLeft);
        await Delay(.5f);
        await PlayCharacterAnimation("Vulture", Idle, Orientation.NormalRight);
        await Delay(.5f);
        await MoveCharacter("Vulture", vultureMark);
        await Delay(.5f);
        await Say(Vulture, "DLG_ANIMALHEAD_02");
        await Delay(.5f);
        await PlayCharacterAnimation("Snake", Idle, Orientation.NormalRight);
        await Delay(.5f);
        await MoveCharacter("Snake", snakeMark);
        await Joke(Snake, "DLG_ANIMALHEAD_03");
    }

    async Chain EnterWolf(SceneObject door, SceneObject mark)
    {
        await Delay(2);
        DoorOpen("SCN_THEATERNIGHTMARE_DOOR");
        PlaySound("THEATRE_DOOR");
        await SpawnCharacter("Wolf", door, out _);
        await PlayCharacterAnimation("Wolf", Idle, Orientation.NormalLeft);
        await Delay(.5f);
        _ = PlayCharacterAnimation("Vulture", Idle, Orientation.NormalLeft);
        await PlayCharacterAnimation("Snake", Idle, Orientation.NormalRight);
        await Delay(.8f);
        _ = PlayCharacterAnimation("Vulture", Idle, Orientation.UpRight);
        _ = PlayCharacterAnimation("Snake", Idle, Orientation.UpRight);
        await MoveCharacter("Wolf", mark);
        await Say(Vulture, "DLG_ANIMALHEAD_04");
        await Delay(.5f);
        await Joke(Wolf, "DLG_ANIMALHEAD_05");
    }

    async Chain SecondScene(SceneObject wolfMark, SceneObject snakeMark, SceneObject footlights)
    {
        await Delay(.5f);
        await MoveCharacter("Wolf", wolfMark);
        await Say(Wolf, "DLG_ANIMALHEAD_06", 2.5f);
        await MoveCharacter("Snake", snakeMark);
        await Joke(Snake, "DLG_ANIMALHEAD_07", 2.5f);
        await Delay(.5f);
        await Say(Wolf, "DLG_ANIMALHEAD_08", 2.5f);
        await MoveCharacter("Wolf", footlights);
        await Say(Wolf, "DLG_ANIMALHEAD_09", 2.5f);
        await Joke(Wolf, "DLG_ANIMALHEAD_10");
    }

    async Chain LastScene(SceneObject vultureMark)
    {
        await Delay(1);
        await MoveCharacter("Vulture", vultureMark);
        await Say(Vulture, "DLG_ANIMALHEAD_11", 2.5f);
        await Delay(.5f);
        _ = PlayCharacterAnimation("Wolf", Idle, Orientation.NormalLeft);
        await Say(Wolf, "DLG_ANIMALHEAD_12", 2.5f);
        await Delay(.5f);
        await Joke(Wolf, "DLG_ANIMALHEAD_13");
        await Delay(1);
        _ = PlayCharacterAnimation("Wolf", Idle, Orientation.UpLeft);
        await Say(Wolf, "DLG_ANIMALHEAD_14", 2.5f);
        await Delay(.5f);
        await Say(Wolf, "DLG_ANIMALHEAD_15", 2.5f);
        await Delay(.5f);
        await Say(Snake, "DLG_ANIMALHEAD_16");
    }

    async Chain CurtainCall()
    {
        MakeVisible("lightsOff");
        DestroyCharacter("Wolf");
        DestroyCharacter("Snake");
        DestroyCharacter("Vulture");
        PlaySound("THEATRE_APPLAUSE");
        PlaySound("THEATRE_LIGHTS_OFF");
        await Delay(4);
        MakeVisible("SCN_ANIMAL_GREETINGS");
        MakeInvisible("lightsOff");
        PlaySound("THEATRE_LIGHTS_OFF");
        await Delay(3);
        await SetState("SCN_ANIMAL_GREETINGS", "greetings");
        await Delay(2);
        await FadeOut(0);
        _ = SetAnimatorState("GFX_EYES", "Shut");
        PlaySound("THEATRE_LIGHTS_OFF");
        await Delay(4);
        PlaySong("SILENCE", false);
    }

    Chain Say([Names(Named.Standing)] string anchor, [Names(Named.Floating)] string line, float seconds = 2)
    {
        var speaker = anchor switch
        {
            Vulture => "Vulture",
            Snake => "Snake",
            _ => "Wolf",
        };
        _ = PlayCharacterCustomAnimation(speaker, "Speaks");
        return ShowFloatingText(GetObjectByName(anchor), line, seconds);
    }

    Chain Joke([Names(Named.Standing)] string anchor, [Names(Named.Floating)] string line, float seconds = 2)
    {
        PlaySound("THEATRE_LAUGHTER");
        return Say(anchor, line, seconds);
    }
}
