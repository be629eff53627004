namespace Lantern.Graphs;

/// <summary>He holds up the clockmaker's bill and reads two items of it.</summary>
public sealed class ep4_office_bill_inspect : Graph
{
    public ep4_office_bill_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("CLOCK_BILL_DESC");
        HoldUp("gfx_clockworkBill");
        await Think("CLOCK_BILL_CONTENT_A");
        await Think("CLOCK_BILL_CONTENT_B");
        await PutAway("gfx_clockworkBill");
        CutsceneEnd();
        InspectDone();
    }
}
