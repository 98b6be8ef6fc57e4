using Zorpa.ContentBuild.Sound;
var folder = args[0];
var orchestra = Orchestra.Read(File.ReadAllText($"{folder}/instruments.json"));
foreach (var (name, instrument) in orchestra.Instruments)
{
    var s = instrument.Play(new Stroke(Acoustics.Frequency(Pitch.Parse(instrument.Note)), 0.7, 0.5), new Dice(name));
    Console.WriteLine($"{name,-14} {Loudness.OfEffect(s):f2}   {string.Join(",", instrument.Layers.Select(l => l.Make))}");
}
