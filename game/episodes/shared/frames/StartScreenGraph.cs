namespace Lantern.Graphs;

/// <summary>Offers its buttons once the host page's translation has come.</summary>
public abstract class StartScreenGraph : Graph
{
    protected StartScreenGraph()
    {
        OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);
        OnCustomEvent("LOCALIZATION_URL_PROCESSED", Offer);
    }

    async Chain Awake()
    {
        MakeInvisible("INT_NEWGAME");
        MakeInvisible("INT_CONTINUE");
        if (CustomLocProcessed())
        {
            SendCustomEvent("LOCALIZATION_URL_PROCESSED");
            await Delay(1);
        }
        else
            _ = ShowFloatingText(FindObject("FT_PLEASEWAIT"), "START_WAIT");
        RoomAwakeDone();
    }

    protected virtual void Begin() { }

    async Chain Start()
    {
        Begin();
        ShowInventory(false);
        if (!CustomLocProcessed())
            InvokeLocUrl();
        RoomStartDone();
    }

    async Chain Offer()
    {
        _ = ShowFloatingText(FindObject("INT_NEWGAME"), "START_BT_NEWGAME");
        _ = ShowFloatingText(FindObject("INT_CONTINUE"), "START_BT_CONTINUE");
        MakeInvisible("FT_PLEASEWAIT");
        MakeVisible("INT_NEWGAME");
        if (HasSavegame())
            MakeVisible("INT_CONTINUE");
    }
}
