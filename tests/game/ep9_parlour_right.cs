namespace Lantern.Graphs;

/// <summary>Works its names out: none of their pieces is a name.</summary>
public sealed class ep9_parlour_right : Graph
{
    const string Seat = "GFX_SEAT_";

    public ep9_parlour_right() => OnInspect(Count);

    async Chain Count()
    {
        EnableObject(Seat + FlagIntGet("GUESTS"));
        DisableObject(FlagStringCheck("WEATHER", "RAIN") ? $"{Seat}2" : "INT_" + "CHAIR");
    }
}
