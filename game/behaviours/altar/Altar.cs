using static Lantern.InteractiveObject;

namespace Lantern;

/// <summary>Holds one clapboard, or none.</summary>
public sealed class Altar : Behaviour
{
    const string FLAG = "ALTAR_PUZZLE";
    const int None = -1;

    /// <summary>Where a clapboard is laid.</summary>
    public CombinableObject? combinablePart { get; set; }

    /// <summary>Empty it is looked at; else the clapboard is taken back.</summary>
    public InteractiveObject? interactivePart { get; set; }
    public SpriteRenderer? gfxPart { get; set; }
    public Sprite[] Symbols { get; set; } = [];

    /// <summary>On the first visit; below 0 there is none.</summary>
    public int InitialSymbol { get; set; }
    public int SymbolIndex { get; private set; }

    static FlagsManager Flags => GameManager.Instance.Flags;
    string Flag => $"{FLAG}_{Object.Name}";

    public void PutClap(int clapIndex)
    {
        Flags.SetFlagNumber(Flag, clapIndex);
        if (clapIndex >= 0)
            Show(clapIndex);
        Offer(clapIndex >= 0 ? InteractiveStates.React : InteractiveStates.Inspect, takesClap: clapIndex < 0);
    }

    public void RemoveClap()
    {
        Flags.SetFlagNumber(Flag, None);
        Show(None);
        Offer(InteractiveStates.Inspect, takesClap: true);
    }

    /// <summary>The clapboard stays for good.</summary>
    public void OnPuzzleSolved() => Offer(InteractiveStates.Inspect, takesClap: false);

    protected override void Start() => this.WhenReady(Restore);

    void Restore()
    {
        var symbol = Flags.Exists(Flag) ? (int)Flags.GetFlagNumber(Flag) : InitialSymbol;
        if (Flags.GetFlagBool(AltarPuzzle.PUZZLE_SOLVED_FLAG))
        {
            OnPuzzleSolved();
            Show(symbol);
        }
        else if (symbol < 0)
            RemoveClap();
        else
            PutClap(symbol);
    }

    void Show(int symbol)
    {
        SymbolIndex = symbol;
        gfxPart?.Sprite = Symbols.ElementAtOrDefault(symbol);
    }

    void Offer(InteractiveStates use, bool takesClap)
    {
        interactivePart?.SetState(use);
        combinablePart?.Get<Collider>()?.Enabled = takesClap;
    }
}
