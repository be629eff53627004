namespace Lantern.Graphs;

/// <summary>Works its names out: none of their pieces is a name.</summary>
public sealed class ep9_parlour_right : Graph
{
    const string Seat = "GFX_SEAT_";

    public ep9_parlour_right() => OnInspect(Count);

    async Chain Count()
    {
        FlagIntSet("GUESTS", 2);
        FlagStringSet("WEATHER", "RAIN");
        FlagBoolSet(Self.Name + "_SEEN", true);
        if (FlagBoolCheck("INT_CHAIR_SEEN"))
            await Think($"SEATS_{FlagIntGet("GUESTS")}");
        EnableObject(Seat + FlagIntGet("GUESTS"));
        DisableObject(FlagStringCheck("WEATHER", "RAIN") ? $"{Seat}2" : "INT_" + "CHAIR");
    }
}
