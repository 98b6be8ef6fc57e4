using var host = new Host(new HostSettings());
host.Step();
