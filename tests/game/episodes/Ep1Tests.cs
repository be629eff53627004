namespace Lantern.Tests;

/// <summary>Episode 1, from the attic to the way on.</summary>
public sealed class Ep1Tests : IDisposable
{
    readonly Robot player = new(Hands.Mouse);

    public void Dispose() => player.Dispose();

    [Fact]
    [Trait("Speed", "slow")]
    public void The_whole_episode_can_be_played()
    {
        player.Begin("general_start");
        player.Rest(3);
        GameManager.Instance.SwitchEpisodeAndNewGame("EP1", doFadeOut: false);

        PlayPrologue();
        player.Enter("ep1_frontDoor");
        ComeIn();
        FindLight();
        DrawCrowsAway();
        SearchUpstairs();
        LureCat();
        OpenAttic();
        ReadToTheEnd();
    }

    void PlayPrologue()
    {
        player.Enter("ep1_atticIntro");
        foreach (var thing in new[] { "INT_ROPE1", "INT_CHAIR1", "INT_CEIL", "INT_ROPE2", "INT_CHAIR2", "INT_CHAIR3" })
            player.Tap(thing);
    }

    void ComeIn()
    {
        Go("DOOR_FRONTDOOR_HALL", "ep1_hall");
        player.Tap("INT_NOTE");
    }

    void FindLight()
    {
        Go("DOOR_HALL_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_SERVANTSROOM", "ep1_servantsRoom");
        player.Tap("INT_DIARY");
        player.Tap("INT_LANTERN_OFF");
        player.Tap("INT_ROSARY");
        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_KITCHEN", "ep1_kitchen");
        player.Tap("INT_MATCHES");
        player.Tap("INT_DISC");
        player.Tap("INT_RAG");
        player.Use("INV_MATCHES", "INV_LANTERN_OFF");
        Go("DOOR_KITCHEN_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
    }

    void DrawCrowsAway()
    {
        Go("DOOR_BASEFLOORCORRIDOR_LIVINGROOM", "ep1_livingRoom");
        player.Tap("INT_JUKEBOX_1");
        player.Use("INV_DISC", "CMB_JUKEBOX");
        Go("DOOR_LIVINGROOM_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_KITCHEN", "ep1_kitchen");
        Go("DOOR_KITCHEN_BACKYARD", "ep1_backyard");
        player.Tap("INT_DEAD_CROW");
        player.AwaitControl();
        Assert.True(player.Has("INV_CROW"));
        Go("DOOR_BACKYARD_KITCHEN", "ep1_kitchen");
        Go("DOOR_KITCHEN_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_HALL", "ep1_hall");
    }

    void SearchUpstairs()
    {
        Go("DOOR_HALL_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        TakeNear("INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM");
        Go("DOOR_FIRSTFLOORCORRIDOR_BEDROOM", "ep1_bedroom");
        player.Tap("INT_BASEMENT_KEY");
        player.Tap("INT_WINDOW");
        Go("DOOR_BEDROOM_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        Go("DOOR_FIRSTFLOORCORRIDOR_HALL", "ep1_hall");
        Go("DOOR_HALL_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        player.Use("INV_BASEMENT_KEY", "CMB_DOOR_BASEFLOORCORRIDOR_BASEMENT");
        Go("DOOR_BASEFLOORCORRIDOR_BASEMENT", "ep1_basement");
        TakeNear("INT_CROWBAR");
        Go("DOOR_BASEMENT_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_HALL", "ep1_hall");
        Go("DOOR_HALL_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        player.WalkTo("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        player.Use("INV_CROWBAR", "CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM");
        Go("DOOR_FIRSTFLOORCORRIDOR_GUESTROOM", "ep1_guestRoom");
        player.Tap("INT_ANNA");
        player.Tap("INT_ANNA");
        player.Tap("INT_HAIRPIN");
        CleanPortrait();
        Go("DOOR_GUESTROOM_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        Go("DOOR_FIRSTFLOORCORRIDOR_BEDROOM", "ep1_bedroom");
        player.Use("INV_HAIRPIN", "CMB_DOOR_BEDROOM_OFFICE");
        Go("DOOR_BEDROOM_OFFICE", "ep1_office");
        player.Tap("INT_LYNX");
        player.Tap("INT_HAMMER");
        Go("DOOR_OFFICE_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        Go("DOOR_FIRSTFLOORCORRIDOR_HALL", "ep1_hall");
    }

    void CleanPortrait()
    {
        Go("DOOR_GUESTROOM_STORAGEROOM", "ep1_storageRoom");
        player.Tap("INT_ZAVAVIR_PICTURE");
        Go("INT_EXIT_STORAGEROOM_ATTIC", "ep1_attic");
        player.Tap("INT_THINNER");
        Go("INT_EXIT_ATTIC_STORAGEROOM", "ep1_storageRoom");
        player.Use("INV_RAG", "INV_THINNER");
        player.Use("INV_RAG_WITH_THINNER", "CMB_ZAVAVIR_PICTURE");
        Go("DOOR_STORAGEROOM_GUESTROOM", "ep1_guestRoom");
    }

    void LureCat()
    {
        Go("DOOR_HALL_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_SERVANTSROOM", "ep1_servantsRoom");
        player.Use("INV_CROW", "CMB_BOWL");
        player.Tap("INT_WINDOW_SERVANTSROOM");
        player.Use("INV_ROSARY", "CMB_WINDOW_SERVANTSROOM");
        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_KITCHEN", "ep1_kitchen");
        Go("DOOR_KITCHEN_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Assert.True(GameManager.Instance.Flags.GetFlagBool("CATMEOW_NOTICED"));
        Go("DOOR_BASEFLOORCORRIDOR_BASEMENT", "ep1_basement");
        TakeNear("INT_WALLHOLE1");
        player.Use("INV_HAMMER", "CMB_WALLHOLE");
        player.Tap("INT_WALLHOLE2");
        Go("DOOR_BASEMENT_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_SERVANTSROOM", "ep1_servantsRoom");
        player.Tap("INT_BOWL3");
        Go("DOOR_SERVANTSROOM_BASEFLOORCORRIDOR", "ep1_baseFloorCorridor");
        Go("DOOR_BASEFLOORCORRIDOR_HALL", "ep1_hall");
    }

    void OpenAttic()
    {
        Go("DOOR_HALL_FIRSTFLOORCORRIDOR", "ep1_firstFloorCorridor");
        Go("DOOR_FIRSTFLOORCORRIDOR_OFFICE", "ep1_office");
        player.Tap("INT_METAL_TRAPDOOR");
        player.Use("INV_KNIFE", "CMB_LYNX");
        player.Use("INV_GOLDEN_KEY", "CMB_METAL_TRAPDOOR");
        player.Enter("ep1_atticOutro");
    }

    void ReadToTheEnd()
    {
        player.Tap("INT_ZAVAVIR");
        player.Tap("INT_ZAVAVIR");
        player.Enter("ep1_credits");
        player.Rest(20);
    }

    /// <summary>Where it is dark, he sees only what is near.</summary>
    void TakeNear(string thing)
    {
        player.WalkTo(thing);
        player.Tap(thing);
    }

    /// <summary>A shut door takes one tap more, and so does one far off in the dark.</summary>
    void Go(string door, string room)
    {
        for (var tap = 0; tap < 3 && GameManager.Instance.CurrentRoomName != room; tap++)
        {
            player.Tap(door);
            player.AwaitControl();
        }
        player.Enter(room);
    }
}
