/*
 * Loads the next room with a fade, and lets him crouch and crawl first if he stands at the door.
 */
namespace Lantern.Graphs;

/// <summary>The hole behind the plate is low: he crouches to go through.</summary>
public sealed class ep3_butcherShop_door_butcherShop_distillery : Graph
{
    [Names(Named.Room, Needed = true)]
    public string Next_room = "";

    public ep3_butcherShop_door_butcherShop_distillery() => OnDoorOpen(Crawl);

    async Chain Crawl()
    {
        if (IsAtDoor)
            await CrawlIn();
        LoadRoom(Next_room, fadeOut: true);
    }

    async Chain CrawlIn()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", Crouch);
        // The crawl is not awaited, so the cutscene can end and the room begin to load while he
        // still moves.
        _ = PlayCharacterCustomAnimation("Varaza", "CrawlsIn");
        CutsceneEnd();
    }
}
