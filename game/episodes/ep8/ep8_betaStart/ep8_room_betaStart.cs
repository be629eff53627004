namespace Lantern.Graphs;

public sealed class ep8_room_betaStart : Graph
{
    public ep8_room_betaStart() => OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        _ = ShowFloatingText(FindObject("FT_BETATITLE"), "STARTBETA_TITLE");
        _ = ShowFloatingText(FindObject("FT_EPISODETITLE"), "STARTBETA_EPISODETITLE");
        await ShowTitleUI("BETA_TEXT_1");
        await ShowTitleUI("BETA_TEXT_2");
        await ShowTitleUI("BETA_TEXT_3");
        await ShowTitleUI("BETA_TEXT_4");
        await ShowTitleUI("BETA_TEXT_5");
        await ShowTitleUI("BETA_TEXT_6");
        LoadRoom("ep8_frontyard", fadeOut: true);
    }
}
