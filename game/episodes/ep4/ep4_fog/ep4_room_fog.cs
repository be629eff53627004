/*
 * Opens the scene in the fog: the picture fades in, the gauze parts, and Rirevezer beckons before
 * the player gets control.
 */
namespace Lantern.Graphs;

/// <summary>Behind the gauze. The fog parts, and he is asked to follow.</summary>
public sealed class ep4_room_fog : Graph
{
    public required List<SceneObject> Spawpoints;

    public ep4_room_fog() => OnRoom(Awake, Start, ExitAtOnce);

    Chain Awake() => AwakeWith(Spawpoints, "VarazaFog", "VarazaFog");

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        // Blackens the screen at once, so that the slow fade has darkness to start from.
        _ = FadeOut(0);
        await FadeIn(3);
        await SetAnimatorState("fog2", "Fog");
        CharacterLookAtDirection("rirevezer", Left);
        await PlayCharacterCustomAnimation("rirevezer", "RirevezerHand");
        // Not awaited: he goes on beckoning while control returns.
        _ = PlayCharacterCustomAnimation("rirevezer", "Beckons");
        CutsceneEnd();
        RoomStartDone();
    }
}
