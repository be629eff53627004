namespace Lantern.Graphs;

/// <summary>Notes by which way he left, so that he comes back by it.</summary>
public sealed class ep5_easthillentrance_doors_to_map : Graph
{
    public string flag_parameter = "";

    public ep5_easthillentrance_doors_to_map() => OnDoorOpen(Leave);

    async Chain Leave()
    {
        FlagStringSet("EAST_HILL_ENTRANCE_EXIT_TO_MAP", flag_parameter);
        LoadRoom("ep5_map", fadeOut: true);
    }
}
