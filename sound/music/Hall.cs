namespace Lantern.Sound;

/// <summary>Where the orchestra sits: it mixes the notes that are sounding and their echo, one passage after another.</summary>
sealed class Hall(Space room)
{
    const int Passage = Recording.Passage;

    /// <summary>Frames before the echo begins.</summary>
    const int Delay = Wave.Rate / 50;

    readonly List<(Stroke Stroke, Wave Sound)> sounding = [];
    readonly Reverb reverb = new(room);
    readonly (Filter Left, Filter Right, Filter Echo) rumble = (High(), High(), High());
    readonly float[] left = new float[Passage];
    readonly float[] right = new float[Passage];
    readonly float[] echo = new float[Passage];
    int start;

    /// <summary>A note as it is played this time.</summary>
    /// <param name="Frame">When it begins.</param>
    public readonly record struct Stroke(Tone Tone, int Frame, float Level);

    /// <summary>The frame at which the next passage ends.</summary>
    public int End => start + Passage;

    /// <summary>Before the passage in which it begins.</summary>
    public void Strike(Stroke stroke, Wave sound) => sounding.Add((stroke, sound));

    public void Record(Recording recording)
    {
        Array.Clear(left);
        Array.Clear(right);
        Array.Clear(echo);
        foreach (var (stroke, sound) in sounding)
            Mix(stroke, sound);
        if (!room.Silent)
            AddEcho();
        rumble.Left.Run(left, 28);
        rumble.Right.Run(right, 28);
        recording.Add(left, right);
        start = End;
        sounding.RemoveAll(note => note.Stroke.Frame + Delay + note.Sound.Length <= start);
    }

    static Filter High() => new(Filter.Pass.High, .7f);

    void Mix(Stroke stroke, Wave sound)
    {
        var instrument = stroke.Tone.Instrument;
        float seat = (instrument.Pan + 1) * PI / 4;
        Add(left, sound, stroke.Frame, stroke.Level * Cos(seat));
        Add(right, sound, stroke.Frame, stroke.Level * Sin(seat));
        Add(echo, sound, stroke.Frame + Delay, stroke.Level * instrument.Wet);
    }

    void Add(float[] channel, Wave sound, int frame, float gain)
    {
        float[] samples = sound.Samples;
        int offset = frame - start;
        int end = Math.Min(Passage, offset + samples.Length);
        for (int i = Math.Max(0, offset); i < end; i++)
            channel[i] += samples[i - offset] * gain;
    }

    void AddEcho()
    {
        float wet = room.Wet * .8f;
        rumble.Echo.Run(echo, 140);
        for (int i = 0; i < Passage; i++)
        {
            var heard = reverb.Next(echo[i]);
            left[i] += heard.Left * wet;
            right[i] += heard.Right * wet;
        }
    }
}
