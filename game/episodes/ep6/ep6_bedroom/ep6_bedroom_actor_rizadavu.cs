namespace Lantern.Graphs;

/// <summary>Rizadavu takes the envelope also when he is only spoken to. Left alone, he and the old man murmur.</summary>
public sealed class ep6_bedroom_actor_rizadavu : Graph
{
    public float Zorozazo_pause = 2;
    public float FT_Duration = 2.5f;
    public float FT_PAUSE = 1;
    public required SceneObject RIZADAVU_MENTOR_FT;

    [Names(Named.Floating)]
    public List<string> RIZADAVU_MENTOR_PHRASES = [];

    readonly StdDelay pause = new();
    bool running;
    string murmured = "";

    public ep6_bedroom_actor_rizadavu()
    {
        OnActor(Talk);
        OnCustomEvent("DLG_RIZADAVU_ENVELOP_OPEN_PAUSE", OpenEnvelope);
        OnCustomEvent("DLG_RIZADAVU_READ_ENVELOP", ReadLetter);
        OnCustomEvent("RIZADAVU_MENTOR_FLOATING_TEXT_EVENT", Murmur);
        OnCustomEvent("RIZADAVU_MENTOR_STOP_FLOATING_TEXT", Hush);
    }

    async Chain Talk()
    {
        CutsceneStart();
        var delivers = FlagBoolCheck("TIN_SOLDIER_GIVEN") && InventoryHasObject("INV_ENVELOP");
        if (delivers)
        {
            InventoryRemoveItem("INV_ENVELOP");
            FlagBoolSet("ENVELOPE_GIVEN", true);
        }
        await Hush();
        await PlayDialog("ep6_rizadavu_bedroom");
        _ = Murmur();
        CutsceneEnd();
        DialogActorDone();
        if (delivers)
            InventoryAddItem("INV_LETTER");
    }

    async Chain OpenEnvelope()
    {
        CutsceneStart();
        await Delay(Zorozazo_pause);
        DialogResume();
    }

    async Chain ReadLetter()
    {
        CutsceneStart();
        await ShowPaperUI("CLUE1", PaperSound.None);
        ShowInventory(false);
        DialogResume();
    }

    async Chain Murmur()
    {
        running = true;
        var seconds = FT_PAUSE + RandomFloat(0, 2);
        while (running)
        {
            await Delay(pause, seconds);
            // the room's own signal may come in the middle of a talk
            if (running && IsInventoryVisible())
            {
                murmured = RandomFrom(RIZADAVU_MENTOR_PHRASES.FindAll(phrase => phrase != murmured));
                await ShowFloatingText(RIZADAVU_MENTOR_FT, murmured, FT_Duration);
            }
        }
    }

    async Chain Hush()
    {
        running = false;
        HideFloatingText(RIZADAVU_MENTOR_FT);
    }
}
