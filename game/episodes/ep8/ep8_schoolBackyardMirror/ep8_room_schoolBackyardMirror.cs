namespace Lantern.Graphs;

/// <summary>What was planted in the other yard has grown here, through the coffin.</summary>
public sealed class ep8_room_schoolBackyardMirror : Season2RoomGraph
{
    public ep8_room_schoolBackyardMirror() => OnCustomEvent("POSTER_WRONG_COMBINATION", TakePosterOff);

    protected override async Chain Start()
    {
        if (FlagFirstTime("ROOT_PLANTED", true, "_SCHOOLBACKYARD"))
        {
            EnableAllChildren("SCHOOLBACKYARDMIRROR_TREE");
            DisableObjects("INT_DECO_COFIN", "CMB_COFFIN");
            EnableObject("INT_DECO_COFFIN_OPENED");
        }
        RoomStartDone();
    }

    Chain TakePosterOff() => Nested<PosterDrop>().From("CMB_SCHOOLBACKYARDMIRROR_TREE_2", "CMB_SCHOOLBACKYARDMIRROR_TREE", RiseUp);
}
