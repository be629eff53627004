using System.Numerics;

namespace Lantern;

/// <summary>Makes the monster heard: the nearer, the louder.</summary>
public sealed class EP6MonsterFootstepsHandler : Behaviour
{
    readonly Queue<AudioSource> sourcesAvailable = [];
    readonly List<AudioSource> sourcesInUse = [];

    public float MinDistance { get; set; }
    public float MaxDistance { get; set; }
    public string ClipId { get; set; } = "";
    public int NumAudioSources { get; set; }
    public string MonsterLoopSoundId { get; set; } = "";
    public AudioSource? MonsterLoopAudioSource { get; set; }

    /// <summary>0 beside the player, 1 out of his reach; so it is while there is no player.</summary>
    float Farness
    {
        get
        {
            if (GameManager.Instance.Logic.PlayerCharacter.OrNull() is not { } player)
                return 1;
            var way = Object.Position - player.Object.Position;
            return Math.Clamp((new Vector2(way.X, way.Y).Length() - MinDistance) / (MaxDistance - MinDistance), 0, 1);
        }
    }

    /// <summary>Told by the walk's animation.</summary>
    public void OnMonster_Footstep()
    {
        if (!sourcesAvailable.TryDequeue(out var source))
        {
            Log.Warning("No audio source available");
            return;
        }
        Log.Information("Monster footstep!");
        GameManager.Instance.Audio.PlaySfx(ClipId, source: source);
        Place(source);
        sourcesInUse.Add(source);
    }

    protected override void Start()
    {
        for (var i = 0; i < NumAudioSources; i++)
        {
            var place = new SceneObject(nameof(EP6MonsterFootstepsHandler) + i);
            place.SetParent(Object, keepsPlace: false);
            sourcesAvailable.Enqueue(place.Add(new AudioSource()));
        }
        this.WhenReady(Breathe);
    }

    protected override void Update()
    {
        for (var i = 0; i < sourcesInUse.Count; i++)
        {
            if (sourcesInUse[i].IsPlaying)
                continue;
            sourcesAvailable.Enqueue(sourcesInUse[i]);
            sourcesInUse.RemoveAt(i--);
        }
        if (MonsterLoopAudioSource.OrNull() is { } breath && GameManager.Instance.Ready)
            Place(breath);
    }

    void Breathe()
    {
        if (MonsterLoopAudioSource.OrNull() is { } breath)
            GameManager.Instance.Audio.PlaySfx(MonsterLoopSoundId, source: breath, loop: true);
    }

    void Place(AudioSource source)
    {
        var farness = Farness;
        AudioManager.SetShare(source, 1 - farness + .3f);
        source.Pan = -farness;
    }
}
